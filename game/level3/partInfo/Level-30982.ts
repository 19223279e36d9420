import { MatchGirlLevelBase } from './MatchGirlLevelBase.ts';

export default class Level30982 extends MatchGirlLevelBase {}
