#!/usr/bin/env bash
# Builds what the host app ships: one bundle for each phone, with its assets.
set -euo pipefail
cd "$(dirname "$0")/.."
export EXPO_OFFLINE=1 EXPO_NO_TELEMETRY=1 CI=1

case "$(uname -s)" in
  Darwin) engine=osx-bin/hermesc ;;
  Linux) engine=linux64-bin/hermesc ;;
  *) engine=win64-bin/hermesc.exe ;;
esac

for platform in android ios; do
  [ "$platform" = android ] && name=index.android.bundle || name=main.jsbundle
  rm -rf "build/$platform"
  mkdir -p "build/$platform"
  npx expo export:embed --platform "$platform" --dev false --entry-file index.ts \
    --bundle-output "build/$platform/$name" --assets-dest "build/$platform"
  [ -s "build/$platform/$name" ]
  # For the phones' engine, which would otherwise compile the text at each start of the app. What it
  # can't read fails here, and not on the phone.
  "node_modules/hermes-compiler/hermesc/$engine" -w -O -emit-binary -out "build/$platform/$name.hbc" "build/$platform/$name"
done
