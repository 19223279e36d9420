// All that the scene of a level is made of, behind one door. Screens and popups take theirs from `interface.ts`.

export { type Art, artOf, backdrop, collage, fitted, noted, type Piece, shadowless } from './art.ts';
export { type AreaParts, areas, carried, type Room, touched } from './boxes.ts';
export { card, pictures } from './cards.ts';
export { crowd, queue, type Standee, standee } from './crowd.ts';
export * from './deeds.ts';
export { disguise } from './disguise.ts';
export { type Actor, figureBox, seatIn } from './figure.ts';
export { foundRing, foundShelf } from './finds.ts';
export { lookingGlass } from './glass.ts';
export { button } from './interface.ts';
export * from './items.ts';
export { legend } from './legend.ts';
export { thingsIn } from './names.ts';
export * from './photo.ts';
export * from './pictures.ts';
export * from './portrait.ts';
export { AT_PEACE, BEATEN, CHAT, conversation, DUEL, QUARREL, STRUCK, STRUCK_GREY } from './replies.ts';
export * from './said.ts';
export * from './scene.ts';
export * from './scores.ts';
export { type Shard, shards } from './shards.ts';
export * from './shelf.ts';
export * from './steps.ts';
export * from './story.ts';
export * from './tray.ts';
export * from './wall.ts';
