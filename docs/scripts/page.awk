# Writes the files that docs/scripts.md shows into the folder `to`. The example gets another name, so that whoever follows
# the page can have a project of that name.
/^`src\/.*`/ { split($0, parts, "`"); file = parts[2]; sub(/.*\//, "", file) }
/^```/ { inside = !inside; if (inside) next }
inside && file ~ /\.cs$/ { gsub(/Warren/, "Meadow"); gsub(/warren/, "meadow"); gsub(/Warren/, "Meadow", file); print > (to "/" file) }
