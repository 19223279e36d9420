import type scene from './Level-29367.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** He is paid by the character, and takes them apart. */
export default class Level29367 extends TypoHuntLevelBase<typeof scene> {}
