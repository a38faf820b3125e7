/**
 * Writes a PDF by hand, as five numbered objects and a table of where each begins; this function
 * keeps brackets and backslashes in a line from ending or changing its PDF string.
 */
const escape = (text: string) => text.replace(/[\\()]/g, '\\$&');

/** A real document of one page. Its standard font knows Latin letters only. */
export const createPdf = (lines: string[]): Buffer => {
  // The `'` operator moves down before it writes, so with 24 of leading the first line stands at
  // 736, not 760.
  const text = `BT /F1 16 Tf 24 TL 60 760 Td ${lines.map((line) => `(${escape(line)}) '`).join(' ')} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ].map((content, index) => `${index + 1} 0 obj\n${content}\nendobj\n`);

  const header = '%PDF-1.4\n';
  // Object 1 starts at 9, the header's length. Characters count as bytes here because `latin1`
  // writes one byte for each.
  const offsets = objects.map((_, index) => (header + objects.slice(0, index).join('')).length);
  const table = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('');
  const body = header + objects.join('');
  const trailer = `trailer\n<< /Size 6 /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
  return Buffer.from(`${body}xref\n0 6\n0000000000 65535 f \n${table}${trailer}`, 'latin1');
};
