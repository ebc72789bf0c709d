/** For logs: "query UserProfile", "mutation startJourney". */
export const getOperationName = (document: string): string | undefined =>
  document.match(/(query|mutation)\s\w+/)?.[0];

/** For tracing spans: "query/UserProfile", "mutation/startJourney". */
export function extractQueryNameFrom(document: string): string {
  const [head = ''] = document.split('{');
  const [name = ''] = head.trim().split(/[()]/);
  return name.replace(/[^a-zA-Z0-9]+/g, '/');
}

export const isMutation = (document: string) =>
  !!getOperationName(document)?.startsWith('mutation');
