# Sourced by the commands: makes sure that the system libraries named below are there.
# On Debian it installs what is missing; without root it says the one command that does.
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1

command -v dotnet >/dev/null || { echo "Please install the .NET 10 SDK first: https://dot.net" >&2; exit 1; }

need() { # need LIBRARY PACKAGE [LIBRARY PACKAGE ...]
    local missing=() known
    known=$(/sbin/ldconfig -p 2>/dev/null) || return 0
    while [ $# -gt 0 ]; do
        case "$known" in *"$1"*) ;; *) missing+=("$2") ;; esac
        shift 2
    done
    [ ${#missing[@]} -gt 0 ] || return 0
    install_packages "${missing[@]}"
}

install_packages() {
    if ! command -v apt-get >/dev/null; then
        echo "Please install what Debian calls: $*" >&2
        exit 1
    fi
    if [ "$(id -u)" != 0 ]; then
        echo "Something is missing. Please run: sudo apt-get install -y $*" >&2
        exit 1
    fi
    echo "Installing $*"
    { apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "$@"; } >/dev/null \
        || { echo "apt-get could not install $*" >&2; exit 1; }
}

# What drawing needs, with or without a window.
need_drawing() { need libGL.so.1 libgl1 libEGL.so.1 libegl1; }

# Says something only when it fails.
build() {
    local said
    mkdir -p "$HOME" # a tester's second home may not be there yet, and dotnet wants one
    said=$(dotnet build "$1" -c Release --nologo -v q) || { echo "$said" >&2; exit 1; }
}

# Builds a project, if anything in its folders has changed since the last time: build_if_changed NAME PROJECT PROGRAM FOLDER ...
build_if_changed() {
    local name=$1 project=$2 program=artifacts/bin/$3
    shift 3
    if [ ! -f "$program" ] || [ -n "$(find "$@" ./*.props -newer "$program" -print -quit)" ]; then
        echo "Building $name" >&2
        build "$project" && touch "$program"
    fi
}

build_game() {
    need_drawing
    build_if_changed "the game" start/Start.csproj Start/release/rackmoor.dll engine desktop common game start tests/levels tests/scenes content
}

build_services() {
    build_if_changed "the servers" services/Services.csproj Services/release/rackmoor-services.dll services content/reports.json content/configurations
}
