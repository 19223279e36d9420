import type scene from './Level-24917.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

export default class Level24917 extends ReplyDuelLevel<typeof scene> {}
