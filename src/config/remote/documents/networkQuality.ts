import { isRecord } from 'helpers/values';
import { pickTyped, readJson } from '../readJson';

/** The state of network measurement that is stored on the device. */
export const UmlautStatus = {
  ACTIVE: 'ACTIVE',
  /** The customer has not decided yet. */
  INACTIVE: 'INACTIVE',
  /** The customer has switched measuring off. */
  TERMINATED: 'TERMINATED',
} as const;
export type UmlautStatus = (typeof UmlautStatus)[keyof typeof UmlautStatus];

export const UmlautRunTimePermissionsType = { PHONE: 'phone', LOCATION: 'location' } as const;
export type UmlautRunTimePermissionsType =
  (typeof UmlautRunTimePermissionsType)[keyof typeof UmlautRunTimePermissionsType];

export const UmlautProductHoldingsType = {
  TV: 'tv',
  ZELT: 'zelt',
  MOBILE: 'mobile',
  BROADBAND: 'broadband',
} as const;
export type UmlautProductHoldingsType =
  (typeof UmlautProductHoldingsType)[keyof typeof UmlautProductHoldingsType];

export type UmlautConfig = {
  enabled: boolean;
  /** Requested one after the other. */
  permissions: UmlautRunTimePermissionsType[];
  /** Customers who hold at least one of these products can take part. */
  productHoldings: UmlautProductHoldingsType[];
};

export const defaultUmlautPermissionList: UmlautRunTimePermissionsType[] = ['location', 'phone'];

export const UmlautConfigDefault: UmlautConfig = {
  enabled: false,
  permissions: defaultUmlautPermissionList,
  productHoldings: ['mobile'],
};

export function readUmlautConfig(
  text: string,
  onFailure: (failure: unknown) => void,
): UmlautConfig {
  const config = readJson(text, isRecord, UmlautConfigDefault, onFailure);
  return {
    ...UmlautConfigDefault,
    productHoldings: [],
    ...pickTyped(config, UmlautConfigDefault),
  };
}
