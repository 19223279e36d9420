/*
 * Takes its whole behaviour from the match girl base and adds nothing.
 */
import { MatchGirlLevelBase } from './MatchGirlLevelBase.ts';

export default class Level30037 extends MatchGirlLevelBase {}
