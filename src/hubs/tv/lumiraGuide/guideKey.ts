/**
 * Returns the full key of a pod. A relative key does not work, because the pods' keys do not begin
 * with the key of their page.
 */
export const guideKey = (name: string) => `zuviz3.gettingToKnowOrvoLumira.${name}`;

export type Variant = 'active' | 'preactive';

export type BlockProps = { variant: Variant };
