import { Component } from '../../engine/component.ts';

/** Marks a node that shows the progress. In scenes without one, and without hearts, the count stands beside the task (`Tips`). */
export class Counter extends Component {}
