/*
 * Reads a pod's text by the name that components use and fills in its placeholders.
 */
import type { FieldData } from 'content/page/CmsPageVariantContext';
import type { ContentPod } from 'core/content';
import { processTemplate } from 'helpers/contentTemplates';

const fields = {
  heading: 'heading',
  sub_heading: 'sub_heading',
  body: 'body_text',
  disclaimer: 'disclaimer',
} as const;

export type PodField = keyof typeof fields;

/** Returns a text field of a pod with its placeholders replaced. */
export function processText(pod: ContentPod | undefined, field: PodField, fieldData?: FieldData) {
  const text = pod?.[fields[field]] ?? '';
  // "Hi" is returned as it is; only text with "{{" or "%%", such as "until %%endDate%%", goes
  // through processTemplate.
  return pod && /\{\{|%%/.test(text) ? processTemplate(text, pod, fieldData) : text;
}
