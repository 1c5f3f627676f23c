/*
 * Answers requests for documents with a small PDF that is put together as text, its title taken
 * from the requested path.
 */
import type { ServerResponse } from 'node:http';

/** A PDF of one page that shows the document's name. */
function samplePdf(words: string): string {
  // Parentheses and backslashes have a meaning inside a PDF string, so they are dropped.
  const text = `BT /F1 20 Tf 60 760 Td (${words.replace(/[()\\]/g, '')}) Tj ET`;
  // An object's number is its place plus one, and references such as `2 0 R` rely on this order.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  // Notes where each object starts before appending it. Offsets count characters, which equal
  // bytes only while the text is ASCII.
  const places = objects.map((object, at) => {
    const place = file.length;
    file += `${at + 1} 0 obj\n${object}\nendobj\n`;
    // A table entry must be exactly 20 bytes, including the space before the line break.
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  // The table follows `file` directly, so `file.length` is its offset.
  return `${file}${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}

/** Letters and policies as files: /wallet-consent.pdf */
export function sendDocument(path: string, response: ServerResponse): void {
  response.setHeader('Content-Type', 'application/pdf');
  response.end(samplePdf(path.replace(/^\/|\.pdf$/g, '').replaceAll('-', ' ')));
}
