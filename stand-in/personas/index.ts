import { followUnboxing } from '../homeWifi/unboxing';
import { amara } from './amara';
import { carys } from './carys';
import { cian } from './cian';
import { declan } from './declan';
import { euan } from './euan';
import { gwen } from './gwen';
import { isla } from './isla';
import { jamie } from './jamie';
import { moira } from './moira';
import { niamh } from './niamh';
import { owen } from './owen';
import { priya } from './priya';
import { rhys } from './rhys';
import { sana } from './sana';
import { tom } from './tom';

const everyone = [
  amara,
  niamh,
  carys,
  gwen,
  isla,
  owen,
  euan,
  jamie,
  cian,
  sana,
  priya,
  tom,
  moira,
  rhys,
  declan,
];

/** The operator's sample customers. Changes to them last until `clear`. */
export function createPersonas() {
  let personas = everyone.map((describe) => describe());
  return {
    list: () => personas,
    find: (id: string) => {
      const found = personas.find((persona) => persona.id === id);
      if (found?.home) followUnboxing(found.home);
      return found;
    },
    clear: () => {
      personas = everyone.map((describe) => describe());
    },
  };
}

export type Personas = ReturnType<typeof createPersonas>;
