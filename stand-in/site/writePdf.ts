type Line = readonly [name: string, value: string];

const TOP = 760;
const LINE_HEIGHT = 24;

// The standard fonts use the Windows character set, in which the euro sign is 0x80.
const literal = (text: string) => `(${text.replace(/[\\()]/g, '\\$&').replaceAll('€', '\x80')})`;

const draw = (text: string, size: number, x: number, y: number) =>
  `BT /F ${size} Tf ${x} ${y} Td ${literal(text)} Tj ET`;

/** Returns a PDF with a single A4 page: a title above two columns. */
export function writePdf(title: string, lines: readonly Line[]) {
  const drawing = [
    draw(title, 22, 60, TOP),
    ...lines.flatMap(([name, value], index) => {
      const y = TOP - (index + 2) * LINE_HEIGHT;
      return [draw(name, 12, 60, y), draw(value, 12, 420, y)];
    }),
  ].join('\n');

  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F 5 0 R >> >> >>',
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];

  let file = '%PDF-1.4\n';
  let index = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [place, object] of objects.entries()) {
    index += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${place + 1} 0 obj\n${object}\nendobj\n`;
  }
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return new Uint8Array(Buffer.from(file + index + trailer, 'latin1'));
}
