// Invented tokens with the structure and length of real ones. They never gave access to anything.

const encode = (fields: object) => btoa(JSON.stringify(fields)).replaceAll('=', '');

const signed = `${encode({ alg: 'RS256', typ: 'JWT' })}.${encode({ sub: 'nobody', exp: 1 })}.`;

export const expiredAccessToken = signed + 'stale'.padStart(1343 - signed.length, 'made-up-');
export const expiredRefreshToken = 'spent'.padStart(128, 'made-up-');
