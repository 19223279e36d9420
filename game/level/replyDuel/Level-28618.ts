import type scene from './Level-28618.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** There is a better word for everything. */
export default class Level28618 extends ReplyDuelLevel<typeof scene> {}
