// Everything that a scene or the workshop needs of the art kit.

// Pictures: drawn when somebody looks.
export type { Svg } from './draw.ts';
export { ANIMALS, type AnimalBody, type AnimalKind, drawAnimal, makeAnimal } from './people/animals.ts';
export { anchorIn, type Character, slotIn } from './people/assemble.ts';
export { animal, person, type RoleName } from './people/cast.ts';
export { byItself, drawCharacter, makeCharacter, outfit } from './people/character.ts';
export { armWith, handInHand } from './people/gestures.ts';
export { gripOf } from './people/held.ts';
export type { Act, Layer, Recipe } from './people/recipe.ts';
export { type Spot, standing } from './places/compose.ts';
export {
  type BackdropName,
  backdrop,
  drawBackdrop,
  fixturesOf,
  PALETTES,
  type PaletteName,
  SCENES,
} from './places/scenery.ts';
export { COVERED, type Fixture } from './places/space.ts';
export { boxOf, toPng, type ViewBox } from './render.ts';
export { type Drawing, drawing } from './things/drawing.ts';
export { makeThing, moving, type ThingRecipe } from './things/moving.ts';
export { drawIcon, drawProp, occupied, PROPS, type PropName, picture, type SeatName } from './things/props.ts';
export { drawUi, type Insets, type Kind, LIP, type SignName, UI } from './ui.ts';
