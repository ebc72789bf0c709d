export function useGatewayRequest<Data, Variables>(document: string) {
  return (variables?: Variables): Promise<Data> => Promise.reject(new Error(document + variables));
}
