import axios from 'axios';
import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { traceRequest } from 'core/gateway/traceRequest';
import { describeFailure } from 'helpers/describeFailure';
import { EventError } from 'helpers/events';
import { buildSettings } from 'platform/buildSettings';

const LOCATION = 'app.api.tmsNotifier';

/** Reports to the traffic management service that a customer has signed in. */
export async function notifyTMS(dataLayer: DataLayer) {
  const trace = await traceRequest('app.TMS', '/tms-api', dataLayer);
  try {
    await axios.get('/', {
      baseURL: buildSettings.TMS_API_URL,
      timeout: 12_000,
      headers: { traceparent: trace?.traceparent },
    });
  } catch (failure) {
    dataLayer.emitEvent(...describeForEvent(failure));
  } finally {
    trace?.end();
  }
}

function describeForEvent(failure: unknown): Parameters<DataLayer['emitEvent']> {
  const description = describeFailure(failure);
  if (!axios.isAxiosError(failure)) {
    const errorMessage = 'Unknown error while trying to notify TMS';
    return [EventError.APP_ERROR, LOCATION, { errorMessage, errorData: description }];
  }
  return [
    EventError.NETWORK_ERROR,
    LOCATION,
    {
      errorMessage: `Error notifying TMS: ${description.message}`,
      errorCode: description.code,
      errorStatus: description.status,
      errorData: failure.response?.data,
    },
  ];
}
