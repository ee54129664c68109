/** A line of text, and what stands at the right of it. */
export type PdfLine = { text: string; value?: string; isBold?: boolean };

const PAGE = { width: 612, height: 792, margin: 56, lineHeight: 22, lines: 30 };
/** How wide a digit of the font is, to the size of 1. Values are digits for the most part. */
const DIGIT_WIDTH = 0.53;

/** A document of plain lines, as many pages as they need, in base64. */
export function textPdf(lines: PdfLine[]): string {
  const pages = Array.from({ length: Math.ceil(lines.length / PAGE.lines) }, (_, index) =>
    lines.slice(index * PAGE.lines, (index + 1) * PAGE.lines),
  );
  const kids = pages.map((_, index) => `${5 + index * 2} 0 R`).join(' ');
  const font = (name: string) => `<< /Type /Font /Subtype /Type1 /BaseFont /${name} >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${kids}] /Count ${pages.length} >>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    ...pages.flatMap((page, index) => {
      const content = page.map(draw).join('\n');
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents ${6 + index * 2} 0 R /Resources << /Font << /Regular 3 0 R /Bold 4 0 R >> >> >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ];
    }),
  ];

  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const count = objects.length + 1;
  const table = `xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}`;
  const end = `trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + table + end, 'latin1').toString('base64');
}

function draw({ text, value = '', isBold }: PdfLine, index: number): string {
  const size = isBold ? 16 : 12;
  const y = PAGE.height - PAGE.margin - index * PAGE.lineHeight;
  const right = PAGE.width - PAGE.margin - value.length * size * DIGIT_WIDTH;
  const write = (x: number, words: string) =>
    `BT /${isBold ? 'Bold' : 'Regular'} ${size} Tf ${x.toFixed(1)} ${y} Td (${escapeText(words)}) Tj ET`;
  return `${write(PAGE.margin, text)}\n${write(right, value)}`;
}

const escapeText = (words: string) =>
  words.replace(/[^ -~]/g, '-').replace(/[\\()]/g, (character) => `\\${character}`);
