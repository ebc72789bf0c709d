import type { AxiosResponse } from 'axios';
import { KovaEnvironmentVariables } from 'config/settings';
import { getOperationName } from '../documents';
import { stubbedUserProfile } from './stubbedUserProfile';

/** Responses that replace the gateway's own in a given environment. */
export const stubbedResponseMaps = [
  { environment: 'e05', operation: 'query UserProfile', response: stubbedUserProfile },
];

export function stubResponse(response: AxiosResponse) {
  const environment = KovaEnvironmentVariables.getValue('KOVA_BUILD_ENV');
  const operation = getOperationName(String(response.config.data));
  const stub = stubbedResponseMaps.find(
    (entry) => entry.environment === environment && entry.operation === operation,
  );
  if (!stub) return;

  console.info('You have received a stubbed response for:');
  console.info('Query:', operation);
  console.info('Response:', stub.response);
  response.data = stub.response;
}
