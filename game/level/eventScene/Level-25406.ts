import { EavesdropLevelBase } from './EavesdropLevelBase.ts';

export default class Level25406 extends EavesdropLevelBase {}
