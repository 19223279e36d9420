import { Component } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import type { Click } from '../../engine/widgets/index.ts';
import { enterNames } from '../common/level/names.ts';
import { ManageCtl } from '../ManageCtl.ts';
import { MyMsgCtl } from '../services/MyMsgCtl.ts';
import type { Message, Messages } from '../services/messages.ts';
import { myBtnClick } from './parts/myBtnClick.ts';

/** A screen or popup. It finds its nodes by their names; whoever writes `onLoad` or `onDestroy` calls this one's first. */
export class baseCompont extends Component {
  /** The nodes by name. Of two with one name it is the deeper one, and then the earlier one. */
  readonly dict = new Map<string, Node>();
  readonly #deaf: (() => void)[] = [];

  override onLoad(): void {
    this.dict.set(this.node.name, this.node);
    for (const child of this.node.children) enterNames(child, this.dict);
  }

  override onDestroy(): void {
    for (const stopListening of this.#deaf.splice(0)) stopListening();
  }

  /** A node that the screen cannot do without. */
  named(name: string): Node {
    const node = this.dict.get(name);
    if (!node) throw new Error(`the screen "${this.node.name}" has no node "${name}"`);
    return node;
  }

  /** Puts words or a number on a label. */
  protected write(name: string, text: unknown): void {
    this.named(name).get(Label)!.text = text;
  }

  /** Listens to a message for as long as the screen exists. */
  protected hear<M extends Message>(message: M, handler: (...words: Messages[M]) => void): void {
    const bus = MyMsgCtl.GetInstance();
    bus.on(message, handler, this);
    this.#deaf.push(() => bus.off(message, handler, this));
  }

  /** The first line of every button handler: plays the click, and says no to a second tap within the guard time. */
  protected accepts(click: Click, guardSeconds = 1): boolean {
    return myBtnClick.instance.baseBtnClick(this.node.name + click.target.name, guardSeconds);
  }

  protected toast(text: string, seconds = 1): void {
    ManageCtl.persistRootNode.showTipsUI(text, seconds);
  }

  /** Closes the screen for good. */
  protected close(): void {
    ManageCtl.uiManage.gotoDestroyUI(this.node.name, this.node);
  }
}
