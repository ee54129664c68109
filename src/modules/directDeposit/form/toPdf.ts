import { PAPER_HEIGHT, PAPER_WIDTH, type Paper } from './Paper';
import { toPdfText } from './paperText';

/**
 * A sheet as a PDF file. It needs no more than texts and lines, for which the libraries that also know
 * accents are far too large. All of it is ASCII, so its length in characters is that in bytes.
 */
export function toPdf(title: string, paper: Paper): string {
  const content = drawPaper(paper);
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R /Lang (en-US) /ViewerPreferences << /DisplayDocTitle true >> >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAPER_WIDTH} ${PAPER_HEIGHT}] /Contents 4 0 R /Resources << /Font << /Regular 5 0 R /Bold 6 0 R >> >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    `<< /Title ${toPdfText(title)} >>`,
  ];

  let file = '%PDF-1.4\n';
  let places = '0000000000 65535 f \n';
  for (const [index, object] of objects.entries()) {
    places += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const count = objects.length + 1;
  return `${file}xref\n0 ${count}\n${places}trailer\n<< /Size ${count} /Root 1 0 R /Info ${objects.length} 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}

/** PDF measures from the bottom of the page. */
const drawPaper = ({ texts, rules, boxes }: Paper) =>
  [
    ...texts.map(
      ({ x, y, size, text, isBold }) =>
        `BT /${isBold ? 'Bold' : 'Regular'} ${size} Tf ${x} ${PAPER_HEIGHT - y} Td ${toPdfText(text)} Tj ET`,
    ),
    ...rules.map(
      ({ x, y, width }) => `${x} ${PAPER_HEIGHT - y} m ${x + width} ${PAPER_HEIGHT - y} l S`,
    ),
    ...boxes.map(({ x, y, size }) => `${x} ${PAPER_HEIGHT - y - size} ${size} ${size} re S`),
  ].join('\n');
