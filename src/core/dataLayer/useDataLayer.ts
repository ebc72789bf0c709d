import { noop } from 'helpers/values';
import { createContext, useContext } from 'react';

type Fields = Record<string, unknown>;

/** Reports events to all consumers of the data layer: logs, traces, surveys and metrics. */
export type DataLayer = {
  emitEvent(action: string, location: string, metaData?: Fields): void;
  emitSessionContextUpdate(action: string, location: string, newState: Fields): void;
  /** Returns the trace's id synchronously, so that the caller can look up its span immediately. */
  startTrace(
    action: string,
    location: string,
    parentId?: string,
    isActive?: boolean,
    metaData?: Fields,
  ): string;
  endTrace(traceId: string): void;
};

export const noopDataLayer: DataLayer = {
  emitEvent: noop,
  emitSessionContextUpdate: noop,
  startTrace: () => '',
  endTrace: noop,
};

export const DataLayerContext = createContext(noopDataLayer);

export const useDataLayer = () => useContext(DataLayerContext);
