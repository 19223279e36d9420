import { Component } from '../../engine/component.ts';

/** Shows how far the player is. Where a scene has one, or hearts, the task doesn't say it. */
export class Counter extends Component {}
