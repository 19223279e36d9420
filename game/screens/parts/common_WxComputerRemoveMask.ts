import { Component } from '../../../engine/component.ts';
import { isWxComputer, removeMask } from '../../services/MyTool.ts';

/** On a computer a wide window shows more than a phone does. */
export class common_WxComputerRemoveMask extends Component {
  override start(): void {
    if (isWxComputer()) removeMask(this.node);
  }
}
