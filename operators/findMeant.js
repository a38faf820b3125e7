/** How many letters one has to change, add or leave out to turn one word into the other. */
function countChanges(one, other) {
  let row = [...other, ''].map((_, index) => index);
  for (const [index, letter] of [...one].entries()) {
    const next = [index + 1];
    for (const [place, wanted] of [...other].entries()) {
      const change = letter === wanted ? 0 : 1;
      next.push(Math.min(row[place] + change, row[place + 1] + 1, next[place] + 1));
    }
    row = next;
  }
  return row.at(-1);
}

/** Which of the words somebody probably meant who wrote another one, if any. */
function findMeant(written, words) {
  const distanceTo = (word) => countChanges(written.toLowerCase(), word.toLowerCase());
  const [nearest = ''] = words.toSorted((one, other) => distanceTo(one) - distanceTo(other));
  return distanceTo(nearest) <= Math.ceil(nearest.length / 3) ? nearest : undefined;
}

module.exports = { findMeant };
