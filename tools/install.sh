# Installs the packages with our patches, unless those of this state are there already.
set -eu
cd "$(dirname "$0")/.."
installed=node_modules/.installed-lock.json
if ! cat package-lock.json patches/* | cmp -s - "$installed"; then
  # Hides a wall of warnings about versions of Node: all of this works with them anyway.
  # Where packages for the shops are built, NODE_ENV may be "production"; they need all packages, too.
  npm ci --include=dev --no-audit --no-fund --loglevel=error
  node tools/patch-packages.js
  cat package-lock.json patches/* > "$installed"
fi
