import type { Persona } from '../personas/persona';

/** The context that every resolver receives. */
export type Call = { persona: Persona; salesSessionId: string };
