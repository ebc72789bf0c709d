import { readJson } from 'config/remote/readJson';
import type { ContentSection } from 'core/content';
import { rgbaColors } from 'design/theme/palette';
import { isRecord, noop } from 'helpers/values';

const isValidColorName = (name: unknown): name is keyof typeof rgbaColors =>
  typeof name === 'string' && Object.hasOwn(rgbaColors, name);

/** Reads a category's body, such as `{ "colorName": "primaryBlue" }`. */
export function getCustomerGuidanceTileConfig(text: string) {
  const config = readJson(text, isRecord, undefined, noop);
  return config && { colorName: isValidColorName(config.colorName) ? config.colorName : undefined };
}

/** Editors write a tile's id as a section's heading, and the parameter's name as its body. */
export const createContentIdToAdobeTargetProfileParameterMap = (
  sections: readonly ContentSection[],
) =>
  new Map(
    sections.flatMap(({ heading, body_text }) =>
      heading && body_text ? [[heading, body_text] as const] : [],
    ),
  );
