# What play, test, bench and package share: they read this file. It puts the packages in place that the game needs on Debian and Ubuntu.

top=$(cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd)
case ${1-} in
    -h | --help)
        # What a command does stands at its head.
        sed -n -e 1d -e '/^#/!q' -e 's/^# //p' "$top/$(basename "$0")"
        exit
        ;;
esac
missing=()
sdk=dotnet-sdk-10.0
# The workshop's command for what has to be there before anything starts.
first_paint=build
# The compiler and all round it run for seconds, in which counting how their code is used only costs time.
export DOTNET_TieredPGO=0

# needs WHY PACKAGE...: notes the packages that aren't installed. "a|b" is satisfied by either.
needs() {
    local why=$1 package
    shift
    for package; do
        if [[ $(dpkg-query -W -f='${Status};' ${package//|/ } 2>/dev/null) != *"ok installed"* ]]; then
            [ ${#missing[@]} -gt 0 ] || echo "This system lacks:"
            echo "  ${package%%|*} ($why)"
            missing+=("$package")
        fi
    done
}

# Installs what was noted, or names the one command that does.
install_missing() {
    [ ${#missing[@]} -gt 0 ] || return 0
    local sudo= package packages=()
    if [ "$(id -u)" != 0 ]; then
        sudo=sudo
        if ! command -v sudo >/dev/null || ! { sudo -n true 2>/dev/null || [ -t 0 ]; }; then
            echo "Without the right to install it, ask somebody who has it to run:"
            echo "  apt-get install ${missing[*]%%|*}"
            exit 1
        fi
    fi
    echo "Installing it now."
    $sudo apt-get update -qq
    [[ " ${missing[*]} " != *" $sdk "* ]] || apt-cache show "$sdk" >/dev/null 2>&1 || point_to_sdk
    for package in "${missing[@]}"; do
        # Some releases don't have the first choice yet.
        apt-cache show "${package%%|*}" >/dev/null 2>&1 && package=${package%%|*} || package=${package##*|}
        packages+=("$package")
    done
    $sudo env DEBIAN_FRONTEND=noninteractive apt-get install -qq -y --no-install-recommends "${packages[@]}" >/dev/null
}

# For systems whose packages don't have it.
point_to_sdk() {
    echo "Noren is built with the .NET 10 SDK, which isn't here: https://dotnet.microsoft.com/download"
    exit 1
}

# prepare [screen]: everything to build and run, with a virtual screen if asked for.
prepare() {
    local has_sdk=
    [[ $'\n'$(dotnet --list-sdks 2>/dev/null) != *$'\n10.'* ]] || has_sdk=yes
    if ! command -v dpkg-query >/dev/null; then
        [ "$has_sdk" ] || point_to_sdk
        return 0
    fi
    [ "$has_sdk" ] || needs "building the game" "$sdk"
    needs "drawing" libgl1 libegl1 libgl1-mesa-dri
    needs "the window" libx11-6 libx11-xcb1 libxext6 libxcursor1 libxi6 libxfixes3 libxrandr2 libxss1 libxkbcommon0
    needs "Japanese letters" libfontconfig1 'fonts-morisawa-bizud-gothic|fonts-noto-cjk'
    [ -z "${1:-}" ] || needs "a virtual screen" xvfb xauth
    install_missing
}

# quietly COMMAND...: speaks only if it fails.
quietly() {
    local log
    log=$("$@") || { echo "$log"; exit 1; }
}

# paint COMMAND [NICENESS]: packs what the game reads.
paint() {
    (cd "$top" && nice -n "${2:-0}" dotnet content/bin/Debug/net10.0/content.dll "$1")
}

# compile OPTION...: builds with all the game reads. The first time that is painted while the game is compiled, which takes both a while.
compile() {
    if [ -e "$top/assets/packed" ]; then
        quietly dotnet "$@" -v quiet -p:PackContent=$first_paint
        return
    fi
    echo "The first time this takes a minute. Compiling the workshop ..."
    quietly dotnet build "$top/content" -v quiet -p:PackContent=false
    echo "Painting the pictures and playing the music, and compiling the game meanwhile ..."
    paint $first_paint &
    quietly dotnet "$@" -v quiet -p:PackContent=false
    wait $!
}

# Builds a project.
build() {
    compile build "$1"
}

# Builds a program into its folder bin/ready, compiled for this system so that it starts at once.
ready() {
    local built=$1/bin/ready/built begun
    # The compiler takes seconds to find out that nothing has changed.
    if [ -e "$built" ] && [ -e "$top/assets/packed" ] && ! changed_since "$built"; then
        return
    fi
    begun=$(date +%s)
    compile publish "$1" -c Debug --no-self-contained -o "$1/bin/ready"
    touch -d "@$begun" "$built"
}

# changed_since BUILT: whether anything but what is made by building was written since the build began, or added or removed since it ended: the first
# build puts folders beside the sources.
changed_since() {
    [ -n "$(find "$top" -mindepth 1 \( -name bin -o -name obj -o -name '.*' -o -path "$top/assets" -o -path "$top/release" \) -prune \
        -o \( -type d -newermc "$1" -o ! -type d -newer "$1" \) -print -quit)" ]
}

# Runs a command on a screen that nobody sees, where the system has one.
on_virtual_screen() {
    if command -v xvfb-run >/dev/null; then
        # Without -noreset the screen is gone for a moment whenever its last window closes.
        SDL_AUDIO_DRIVER=dummy xvfb-run -a -s '-screen 0 1280x1200x24 -noreset' "$@"
    else
        "$@"
    fi
}
