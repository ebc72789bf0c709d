import { KovaEnvironmentVariables } from 'config/settings';
import { STUBBED_STORAGE_KEY_PERSONA_ID as STORAGE_KEY } from 'core/gateway/stubs/stubGateway';
import { noop } from 'helpers/values';
import { storage } from 'platform/storage';
import { useEffect, useState } from 'react';

type PersonaRecord = { personaNames?: string[] };

const extractUniqueSortedPersonas = (records: PersonaRecord[]) =>
  [...new Set(records.flatMap(({ personaNames }) => personaNames ?? []))].sort((one, other) =>
    one.localeCompare(other),
  );

async function fetchPersonas() {
  const server = KovaEnvironmentVariables.getValue('PERSONA_SERVER_URL');
  const answer = await fetch(`${server}/personas`);
  return extractUniqueSortedPersonas(await answer.json());
}

const persistPersona = (name: string | null) =>
  (name ? storage.setItem(STORAGE_KEY, name) : storage.removeItem(STORAGE_KEY)).catch(noop);

/** Returns the sample customers of the stub gateway and the selected one. */
export function usePersonas() {
  const [answer, setAnswer] = useState<{ personas: string[]; error?: string }>();
  const [selectedPersona, setSelectedPersona] = useState<string | null>(null);

  useEffect(() => {
    fetchPersonas().then(
      (personas) => setAnswer({ personas }),
      () => setAnswer({ personas: [], error: 'Unable to load personas' }),
    );
    storage.getItem(STORAGE_KEY).then((name) => name && setSelectedPersona(name), noop);
  }, []);

  function select(name: string | null) {
    setSelectedPersona(name);
    persistPersona(name);
  }

  return {
    personas: answer?.personas ?? [],
    loadingPersonas: !answer,
    personasError: answer?.error ?? null,
    selectedPersona,
    handlePersonaPress: (name: string) => select(name === selectedPersona ? null : name),
    handleClearSelectedPersona: () => select(null),
  };
}
