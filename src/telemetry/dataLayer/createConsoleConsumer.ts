import { isTrue } from 'helpers/values';
import { writeJson } from 'helpers/writeJson';
import { buildSettings } from 'platform/buildSettings';
import type { Consumer } from './consumer';

/** Prints every report to the console, if the build setting for it is on. */
export function createConsoleConsumer(): Consumer {
  if (!isTrue(buildSettings.DEBUG_DATA_LAYER)) return {};

  const print = (label: string) => (report: unknown) => console.debug(label, writeJson(report, 2));
  const printUpdate = print('SESSION CONTEXT UPDATED');
  return {
    initialiseConsumer: print('SESSION INITIALISED'),
    handleEvent: print('EMITTED EVENT'),
    handleSessionContextUpdate: ({ action, newState }) => printUpdate({ action, newState }),
    terminateConsumer: print('SESSION TERMINATED'),
    handleStartTrace: print('START TRACE'),
    handleEndTrace: print('END TRACE'),
  };
}
