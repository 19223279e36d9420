/*
 * Lays out the popup for a closed level: the offer, a place for opening this level, and a button
 * towards all levels. The buttons for a key and for a video share that place and the same handler,
 * so the popup's class has to keep exactly one of them active.
 */
import { drawUi, person, UI } from '../../../art/index.ts';
import { advance } from '../../../engine/text.ts';
import { block, filmMark, rimmed, screen } from '../../../workshop/kit/interface.ts';
import { picture, words } from '../../../workshop/kit/scene.ts';
import { MyConstans } from '../../SdkConfig.ts';
import { levelOffer } from './levelView_pieces.scene.ts';

const { popup, press, tapped } = screen('popup_unlockLvView');

const WIDTH = 500;
const ALL = `全部畅玩${MyConstans.num_allUnlockLvAllTime / 3600}小时`;
/**
 * Both texts on the lower button need this size, because the place of the count is worked out from
 * the width of the words. Centred at -44, they end at half their width - 44, and the count starts
 * 10 units further right.
 */
const LETTERS = 34;
/**
 * Built apart so that the badge with the number of keys can join its parts; without spreading the
 * old parts the button would lose them.
 */
const unlock = press('primary', '解锁', 'btnClick_unlockLv', { width: WIDTH });

export default popup({
  title: '解锁关卡',
  close: 'btnClick_close',
  guests: [{ who: person('girl', { mood: 'joy', acts: { animation: 'happy' } }), scale: 1.1, waist: 420 }],
  blocks: [
    levelOffer,
    block(104, {
      propUnlockNode: {
        ...unlock,
        parts: {
          ...(unlock.parts as object),
          keys: picture(
            drawUi('badge', 28),
            { at: [WIDTH / 2 - 16, 40] },
            { lbUnlockCount: words('', { letters: 24, color: UI.paper }, { at: [0, 0] }) },
          ),
        },
      },
      unlockVidepNode: press('video', '免费解锁', 'btnClick_unlockLv', { width: WIDTH }),
    }),
    block(92, {
      btnUnlockAll: picture(
        drawUi('button', 'secondary', WIDTH, 92),
        { at: [0, 0], has: [tapped('btnClick_unlockAllLv')] },
        {
          words: rimmed(ALL, 'secondary', LETTERS, { at: [-44, 5] }),
          video: filmMark([WIDTH / 2 - 12, 34]),
          lbAllUnloclNum: rimmed('', 'secondary', LETTERS, {
            at: [(advance(ALL) * LETTERS) / 2 - 34, 5],
            anchor: [0, 0.5],
          }),
        },
      ),
    }),
  ],
});
