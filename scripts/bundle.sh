#!/usr/bin/env bash
# Builds the bundles that the host app ships, one for each system, with their assets.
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
  # Compiles the bundle for the phones' engine, which would otherwise do so at each start of the app.
  # Code that the engine can't read fails here and not on the phone.
  "node_modules/hermes-compiler/hermesc/$engine" -w -O -emit-binary -out "build/$platform/$name.hbc" "build/$platform/$name"
done
