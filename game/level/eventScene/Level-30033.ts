import { EavesdropLevelBase } from './EavesdropLevelBase.ts';

export default class Level30033 extends EavesdropLevelBase {}
