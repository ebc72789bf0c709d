import { EventAction } from 'helpers/events';

export type Fields = Record<string, unknown>;

type Report = { action: string; location: string; sessionContext: Fields };

export type DataLayerEvent = Report & { metaData?: Fields; timestamp: number };
type SessionContextUpdate = Report & { newState: Fields };
type TraceStart = Report & {
  traceId: string;
  parentId?: string;
  isActive?: boolean;
  metaData?: Fields;
};
type TraceEnd = { traceId: string };

export const isNavigation = (action: string) =>
  action === EventAction.HUB_NAVIGATE || action === EventAction.SCREEN_NAVIGATE;

/** Receives everything that the app reports, and forwards what its own service needs. */
export type Consumer = {
  initialiseConsumer?(sessionContext: Fields): void;
  handleEvent?(event: DataLayerEvent): void;
  handleSessionContextUpdate?(update: SessionContextUpdate): void;
  handleStartTrace?(start: TraceStart): void;
  handleEndTrace?(end: TraceEnd): void;
  terminateConsumer?(sessionContext: Fields): void;
};
