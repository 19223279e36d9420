import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { ScrollView } from '../../../engine/widgets/index.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { type Acts, ReplyLevel } from '../../stagecraft/ReplyLevel.ts';
import { write } from '../../stagecraft/talk.ts';
import { DUEL_ACTS } from './ReplyDuelLevel.ts';

const GAP = 12;
/** Messages are read faster than speech. */
const PACE = 0.6;
const TYPING_SECONDS = 0.5;

/** A talk on the phone. Lines of a bubble that has a message ("his_chat", "his_chat_message") are written and stay. */
export class ChatReplyLevel<S extends Scene = Scene> extends ReplyLevel<S> {
  protected override readonly acts: Acts = DUEL_ACTS;

  protected override async showTalk(bubble: NodeName<S>, text: string, sound: string, hold = 1): Promise<void> {
    const kind = this.#kindOf(bubble);
    if (!kind) return super.showTalk(bubble, text, sound, hold);
    this.follow(sound);
    await this.#type(this.dict.get(`${bubble}_input`), text);
    this.playLevelSound('ding');
    this.#post(kind, text);
    await this.wait(hold * PACE);
  }

  async #type(field: Node | undefined, text: string): Promise<void> {
    if (!field) return;
    const letters = field.child('text')!.get(Label)!;
    letters.text = text;
    await this.wait(TYPING_SECONDS);
    letters.text = '';
  }

  /** Written words can be read anyway. */
  protected override showPlate(name: string, shown: boolean): void {
    if (!this.#kindOf(name)) super.showPlate(name, shown);
  }

  #kindOf(bubble: string | undefined): Node | undefined {
    return this.dict.get(`${bubble}_message`);
  }

  #post(kind: Node, text: string): void {
    const view = this.named('chatView').get(ScrollView)!;
    const { content } = view;
    const last = content.children.toSorted((one, other) => one.y - other.y)[0];
    const entry = content.add(copy(kind), { x: kind.x, y: last ? last.y - last.height - GAP : -GAP });
    entry.active = true;
    write(entry, text);
    content.height = entry.height - entry.y + GAP;
    view.scrollToEnd(0.2);
  }
}
