const SIDE = 1024;

/** Both stand at the same place in each PNG; its last part is missing where a download broke off. */
function isWholeSquare(picture) {
  const isPng = picture.toString('latin1', 1, 4) === 'PNG' && picture.includes('IEND');
  return isPng && picture.readUInt32BE(16) === SIDE && picture.readUInt32BE(20) === SIDE;
}

/**
 * Why an operator can't have the content of a file as its picture. The demo operator's own is refused, if it is given.
 *
 * @param {string} file
 * @param {Buffer} picture
 * @param {Buffer} [demos]
 */
function findPictureFault(file, picture, demos) {
  if (demos?.equals(picture)) return "is the demo operator's. Put the operator's own there.";
  if (file.endsWith('.tsx') && !picture.includes('default')) {
    return 'has to give the logo as its default export.';
  }
  if (file.endsWith('.png') && !isWholeSquare(picture)) {
    return `has to be a whole PNG of ${SIDE} × ${SIDE}.`;
  }
}

module.exports = { findPictureFault };
