type Row = { measured: string; aim?: string; met?: 'yes' | 'NO' };

const rows: Record<string, Row> = {};

export const median = (numbers: number[]) =>
  Math.round(numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0);

/** Records a result and its limit. */
export function note(
  name: string,
  figure: number,
  unit: 'ms' | 'kB' | '×' | 'trips',
  aim?: number,
) {
  rows[name] = {
    measured: `${Number(figure.toFixed(2))} ${unit}`,
    ...(aim && { aim: `${aim} ${unit}`, met: figure <= aim ? 'yes' : 'NO' }),
  };
  console.log(`  ${name}: ${rows[name].measured}`);
}

export const printReport = () => console.table(rows);
