// Made up, in the shape and length of the identity provider's own. Neither ever opened anything.

const encode = (fields: object) => btoa(JSON.stringify(fields)).replaceAll('=', '');

const signed = `${encode({ alg: 'RS256', typ: 'JWT' })}.${encode({ sub: 'nobody', exp: 1 })}.`;

export const expiredAccessToken = signed + 'stale'.padStart(1343 - signed.length, 'made-up-');
export const expiredRefreshToken = 'spent'.padStart(128, 'made-up-');
