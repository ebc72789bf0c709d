// On phones, the matches of `matchAll` lack the named groups. Code that relies on them must fail here
// as well.
const { matchAll } = String.prototype;

String.prototype.matchAll = function* (pattern) {
  for (const match of matchAll.call(this, pattern)) {
    match.groups = undefined;
    yield match;
  }
};
