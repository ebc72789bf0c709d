/** The guide's keys do not continue that of its page. */
export const guideKey = (name: string) => `zuviz3.gettingToKnowOrvoLumira.${name}`;

export type Variant = 'active' | 'preactive';

export type BlockProps = { variant: Variant };
