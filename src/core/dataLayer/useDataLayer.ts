import { createContext, useContext } from 'react';

type Fields = Record<string, unknown>;

/** Reports what happens in the app to everyone who listens: logs, traces, surveys, metrics. */
export type DataLayer = {
  emitEvent(action: string, location: string, metaData?: Fields): void;
  emitSessionContextUpdate(action: string, location: string, newState: Fields): void;
  /** Returns the trace's id at once, so that its span can be looked up straight away. */
  startTrace(
    action: string,
    location: string,
    parentId?: string,
    isActive?: boolean,
    metaData?: Fields,
  ): string;
  endTrace(traceId: string): void;
};

const ignore = () => {};

export const DataLayerContext = createContext<DataLayer>({
  emitEvent: ignore,
  emitSessionContextUpdate: ignore,
  startTrace: () => '',
  endTrace: ignore,
});

export const useDataLayer = () => useContext(DataLayerContext);
