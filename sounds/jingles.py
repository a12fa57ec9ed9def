"""win.ogg, lose.ogg, crown_won.ogg, city_won.ogg, world_won.ogg and level_open.ogg, in C major like the songs and the star notes."""
from band import Song


def orchestra(tempo, seed):
    song = Song(tempo, seed=seed)
    return song, {
        "trumpet": song.player(56, level=124, pan=0.15, reverb=70),
        "brass": song.player(61, level=72, pan=-0.2, reverb=70),
        "strings": song.player(48, level=84, reverb=80),
        "bass": song.player(58, level=92, pan=0.1, reverb=40),
        "timpani": song.player(47, level=127, pan=-0.3, reverb=60),
        "bells": song.player(9, level=84, pan=0.4, reverb=80),
        "harp": song.player(46, level=104, pan=-0.4, reverb=80),
        "choir": song.player(52, level=72, reverb=90),
        "drums": song.player(0, level=112, reverb=60, drums=True),
    }


def play(song, players, parts, velocity):
    for name, text in parts.items():
        song.melody(players[name], 0, text, velocity)


def win():
    """Three calls and a step up, then a long chord with a harp over it."""
    song, players = orchestra(132, 10)
    play(song, players, {
        "brass": "g4+c5+e5/.33 g4+c5+e5/.33 g4+c5+e5/.34 c5+e5+g5/1! a4+d5+f5/.5 b4+d5+g5/.5 c5+e5+g5+c6/1! | c5+e5+g5+c6/2 -/2",
        "trumpet": "e5/.33 e5/.33 e5/.34 g5/1! f5/.5 g5/.5 c6/1! | c6/2 -/2",
        "strings": "g4+c5+e5/1 c5+e5+g5/1 a4+d5+f5/.5 b4+d5+g5/.5 c5+e5+g5+c6/1 | c5+e5+g5+c6/2 -/2",
        "timpani": "c3/1 c3/1 f3/.5 g3/.5 c3/1! | -/4",
        "bass": "c3/1 c3/1 f3/.5 g3/.5 c3/1! | -/4",
        "harp": "-/3 c4/.17 e4/.17 g4/.16 c5/.17 e5/.17 g5/.16 | b5/.17 g5/.17 b5/.16 e6/.5 -/3",
    }, 96)
    song.drums(players["drums"], 0, 2, "kick x...x.......x... | ................\nsnare ........o.x..... | ................\ncrash ............x... | ................")
    song.write("win", bars=2, loudness=-12.3, loop=False, seconds=3.9)


def lose():
    """Four notes down on a vibraphone, and a soft chord."""
    song = Song(104, seed=14)
    vibes, bass, piano = song.player(11, level=110, reverb=60), song.player(32, level=104), song.player(4, level=90)
    song.melody(vibes, 0, "c5/.5 b4/.5 a4/.5 e4/.5 g4/2", 84)
    song.melody(piano, 0, "-/2 f3+a3+c4+e4/2", 66)
    song.melody(bass, 0, "a2/1 g2/1 f2/2", 90)
    song.write("lose", bars=1, loudness=-15.1, loop=False, seconds=2.7)


def crown_won():
    """A short call up to the octave, as the crown drops in, and bells above it. It is over when the crown flies to its level."""
    song, players = orchestra(132, 15)
    play(song, players, {
        "trumpet": "c5/.25 e5/.25 g5/.25 c6/2.25! -/1 | -/4",
        "brass": "-/.75 e4+g4+c5/2.25! -/1 | -/4",
        "strings": "-/.75 c5+e5+g5/2.5 -/.75 | -/4",
        "timpani": "-/.75 c3/1! -/2.25 | -/4",
        "bells": "-/1.25 g5/.25 c6/.25 e6/.25 g6/1 -/1 | -/4",
        "harp": "-/.75 c5/.125 e5/.125 g5/.125 c6/.125 e6/1.75 -/1 | -/4",
    }, 84)
    song.write("crown_won", bars=1, loudness=-15, loop=False, seconds=2.15)


def city_won():
    """The map song's theme as a fanfare: up through the chord, over F and G home to C."""
    song, players = orchestra(126, 11)
    play(song, players, {
        "trumpet": "c5/.5 e5/.5 g5/.75! a5/.25 g5/.5 c6/3.5! -/2",
        "brass": "e4+g4/.5 g4+c5/.5 c5+e5/.75! c5+f5/.25 b4+d5/.5 e5+g5/3.5! -/2",
        "strings": "c4+e4+g4/1.75 a4+c5/.25 g4+d5/.5 g4+c5+e5/3.8 -/1.7",
        "bass": "c3/.5 c3/.5 c3/.75 f2/.25 g2/.5 c3/3.5! -/2",
        "timpani": "c3/.5 -/.5 c3/.5 -/.25 g2/.25 g2/.25 g2/.25 c3/1.5! | -/4",
        "bells": "-/1 g5/.75 a5/.25 g5/.5 c6/.5! e6/.5 g6/.5 | c7/2 -/2",
        "harp": "-/1.5 c4/.125 e4/.125 g4/.125 c5/.125 e5/.125 g5/.125 c6/.125 e6/.125 c4+g4+e5/1.5 | -/4",
    }, 88)
    song.drums(players["drums"], 0, 1, "crash ..........X.....\nsnare o.-.x--oo-x.....")
    song.write("city_won", bars=2, loudness=-14, loop=False, seconds=3.6)


def world_won():
    """The theme again, wider: from C over A flat and B flat up to a long C, with bells above."""
    song, players = orchestra(120, 12)
    play(song, players, {
        "trumpet": "g4/.5 c5/.5 e5/1.5! d5/.5 e5/.5 g5/.5 | ab5/1! g5/.5 ab5/.5 bb5/1.5! bb5/.5 | c6/3.5! -/.5",
        "brass": "e4/.5 g4/.5 g4+c5/1.5! g4+b4/.5 g4+c5/.5 c5+e5/.5 | c5+eb5/1! c5+eb5/.5 c5+eb5/.5 d5+f5/1.5! d5+f5/.5 | e5+g5/3.5! -/.5",
        "strings": "c4+e4+g4/4 | ab4+c5+eb5/2 bb4+d5+f5/2 | g4+c5+e5+c6/4",
        "choir": "-/4 | ab4+c5/2 bb4+d5/2 | g4+c5+e5/4",
        "bass": "c3/1 -/.5 c3/.5 c3/1 g2/1 | ab2/1 ab2/.5 ab2/.5 bb2/1.5 bb2/.5 | c3/3.5! -/.5",
        "timpani": "c3/1! -/2 g2/.5 g2/.5 | ab2/1 -/1 bb2/.5 bb2/.5 bb2/.25 bb2/.25 bb2/.25 bb2/.25 | c3/1! g2/.5 g2/.5 c3/2!",
        "bells": "-/4 | c6/1 g5/.5 c6/.5 d6/1.5 d6/.5 | c6/.5! e6/.5 g6/.5 c7/.5 g6/.5 c7/1.5",
        "harp": "-/4 | -/3 c4/.125 e4/.125 g4/.125 c5/.125 e5/.125 g5/.125 c6/.125 e6/.125 | c4+g4+e5+c6/4",
    }, 88)
    song.drums(players["drums"], 0, 3, "crash X............... | x............... | X...............\nsnare ............o-ox | ........o-o-oxxX | ................")
    song.write("world_won", bars=3, loudness=-14, loop=False, seconds=6.2)


def level_open():
    """A short run upwards that ends open, on the fifth."""
    song, players = orchestra(132, 13)
    vibes = song.player(11, level=110, pan=0.1, reverb=70)
    song.melody(vibes, 0, "g4/.25 c5/.25 d5/.25 e5/.25 c5+g5/2! -/1", 84)
    song.melody(players["harp"], 0, "c4/.25 g4/.25 c5/.25 d5/.25 c4+g4+e5/2 -/1", 76)
    song.melody(players["bells"], 0, "-/1 g5/2 -/1", 74)
    song.write("level_open", bars=1, loudness=-17, loop=False, seconds=1.5)


if __name__ == "__main__":
    win()
    lose()
    crown_won()
    city_won()
    world_won()
    level_open()
