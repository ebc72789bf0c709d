import { readJson } from 'config/remote/readJson';
import type { ContentSection } from 'core/content';
import { rgbaColors } from 'design/theme/palette';
import { isRecord, noop } from 'helpers/values';

const isValidColorName = (name: unknown): name is keyof typeof rgbaColors =>
  typeof name === 'string' && Object.hasOwn(rgbaColors, name);

/** Parses the body of a category, such as `{ "colorName": "primaryBlue" }`. */
export function getCustomerGuidanceTileConfig(text: string) {
  const config = readJson(text, isRecord, undefined, noop);
  return config && { colorName: isValidColorName(config.colorName) ? config.colorName : undefined };
}

/**
 * Maps the id of each tile to the name of its parameter. In content, the id is a section's heading
 * and the name is its body.
 */
export const createContentIdToAdobeTargetProfileParameterMap = (
  sections: readonly ContentSection[],
) =>
  new Map(
    sections.flatMap(({ heading, body_text }) =>
      heading && body_text ? [[heading, body_text] as const] : [],
    ),
  );
