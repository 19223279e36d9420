import type scene from './Level-29437.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** The guests order what is written, and one dish has lent another a stroke. */
export default class Level29437 extends TypoHuntLevelBase<typeof scene> {}
