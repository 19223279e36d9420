import type scene from './Level-29368.scene.ts';
import { TypoHuntLevelBase } from './TypoHuntLevelBase.ts';

/** Three words have stood in a queue for sixty years. */
export default class Level29368 extends TypoHuntLevelBase<typeof scene> {}
