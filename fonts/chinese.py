"""Cuts the whole Noto Sans SC down to what Chinese players read and type. Name the folder that has the whole fonts."""
import pathlib
import sys

from fontTools import subset

TARGET = pathlib.Path(__file__).parent.parent / "content/fonts"
LATIN, SIGNS, WIDE_SIGNS = range(0x20, 0x7F), range(0x3000, 0x3100), range(0xFF01, 0xFF5F)

# Parents choose these for their children, although neither list below has them.
NAMES = "镕喆堃赟翀婳祎曈湉玭瑷旸暐炘芃垚犇骉羴弢昺龑䶮禛禔倓珅玹珣琯瑢瑧濬溦嫄嫕媖翾旼玘玙玠玥珺琤瑀瑄瑨璘璟璠璿珮琇昉淏燚燊姮祾蒨衎頔闿顗"


def is_common(letter):
    """GB 2312 is the mainland's list of common letters, and Big5 begins with Taiwan's."""
    return bool(letter.encode("gb2312", "ignore")) or b"\xA4" <= letter.encode("big5", "ignore")[:1] <= b"\xC6"


letters = {*LATIN, *SIGNS, *WIDE_SIGNS, *map(ord, NAMES), *(code for code in range(0x80, 0x10000) if is_common(chr(code)))}
options = subset.Options()
for weight in ("700Bold", "900Black"):
    [whole] = pathlib.Path(sys.argv[1]).rglob(f"NotoSansSC_{weight}.ttf")
    font = subset.load_font(whole, options)
    cutter = subset.Subsetter(options)
    cutter.populate(unicodes=letters)
    cutter.subset(font)
    subset.save_font(font, TARGET / f"NotoSansSC_{weight}_common.ttf", options)
