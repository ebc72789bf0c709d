/** Converts a label to an analytics name: "Smart Home" becomes "smart-home". */
export function toAnalyticsElement(label: string): string;
export function toAnalyticsElement(label?: string): string | undefined;
export function toAnalyticsElement(label?: string) {
  return label?.trim().replaceAll(' ', '-').toLowerCase();
}
