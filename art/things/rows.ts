// Every drawn prop by its name.
import { BELONGINGS } from './belongings.ts';
import { BOTTLES } from './bottles.ts';
import { CLOSEUPS } from './closeups.ts';
import { CRAFTS } from './crafts.ts';
import { CUSTOMS } from './customs.ts';
import { DAILY } from './daily.ts';
import { DISHES } from './dishes.ts';
import { EFFECTS } from './effects.ts';
import { FITTINGS } from './fittings.ts';
import { GARAGE } from './garage.ts';
import { HOUSEHOLD } from './household.ts';
import { KITCHEN } from './kitchen.ts';
import { MACHINES } from './machines.ts';
import { NATURE } from './nature.ts';
import { OPENINGS } from './openings.ts';
import { PAPERS } from './papers.ts';
import { PASTIMES } from './pastimes.ts';
import { SCREENS } from './screens.ts';
import { SEATS } from './seats.ts';
import { STORAGE } from './storage.ts';
import { TOOLS } from './tools.ts';
import { VEHICLES } from './vehicles.ts';
import { YARD } from './yard.ts';

export const PROPS = {
  ...OPENINGS,
  ...STORAGE,
  ...SEATS,
  ...FITTINGS,
  ...SCREENS,
  ...MACHINES,
  ...VEHICLES,
  ...YARD,
  ...NATURE,
  ...BOTTLES,
  ...DISHES,
  ...KITCHEN,
  ...BELONGINGS,
  ...HOUSEHOLD,
  ...DAILY,
  ...TOOLS,
  ...GARAGE,
  ...CRAFTS,
  ...CUSTOMS,
  ...PAPERS,
  ...PASTIMES,
  ...CLOSEUPS,
  ...EFFECTS,
};
