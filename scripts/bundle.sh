#!/usr/bin/env bash
# Builds what the host app ships: one bundle for each phone, with its assets.
set -euo pipefail
cd "$(dirname "$0")/.."
export EXPO_OFFLINE=1 EXPO_NO_TELEMETRY=1 CI=1

for platform in android ios; do
  [ "$platform" = android ] && name=index.android.bundle || name=main.jsbundle
  rm -rf "build/$platform"
  mkdir -p "build/$platform"
  npx expo export:embed --platform "$platform" --dev false --entry-file index.ts \
    --bundle-output "build/$platform/$name" --assets-dest "build/$platform"
  [ -s "build/$platform/$name" ]
done
