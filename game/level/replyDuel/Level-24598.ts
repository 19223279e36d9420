import type scene from './Level-24598.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

export default class Level24598 extends ReplyDuelLevel<typeof scene> {}
