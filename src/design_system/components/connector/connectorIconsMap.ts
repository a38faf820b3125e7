import { ac } from './drawings/ac';
import { avcon } from './drawings/avcon';
import { cable } from './drawings/cable';
import { catarc } from './drawings/catarc';
import { ccs1 } from './drawings/ccs1';
import { ccs2 } from './drawings/ccs2';
import { cee16 } from './drawings/cee16';
import { cee32 } from './drawings/cee32';
import { chademo } from './drawings/chademo';
import { dc } from './drawings/dc';
import { gbTAc } from './drawings/gbTAc';
import { inductive } from './drawings/inductive';
import { nacs } from './drawings/nacs';
import { nema520 } from './drawings/nema520';
import { schuko } from './drawings/schuko';
import { type1 } from './drawings/type1';
import { type2 } from './drawings/type2';
import { type3 } from './drawings/type3';
import { typeEFrench } from './drawings/typeEFrench';
import { typeGBritish } from './drawings/typeGBritish';
import { typeJSwiss } from './drawings/typeJSwiss';
import { unoccupied } from './drawings/unoccupied';

/** The plug of each connector type key, and the symbols of the filters. */
export const connectorIconsMap = {
  ac,
  avcon,
  cable,
  catarc,
  ccs1,
  ccs2,
  cee16,
  cee32,
  chademo,
  combo1: ccs1,
  combo2: ccs2,
  dc,
  'gb-t-ac': gbTAc,
  inductive,
  j1772: type1,
  nacs,
  'nema-5-20': nema520,
  schuko,
  type1,
  type2,
  type3,
  'type-e-french': typeEFrench,
  'type-g-british': typeGBritish,
  'type-j-swiss': typeJSwiss,
  unoccupied,
};

/** A key of the map. Backends also name plugs that have no drawing. */
export type ConnectorVariant = keyof typeof connectorIconsMap | (string & {});
