export { default as Delete } from '../../../messageassets/images/dark/delete.png';
export { default as NavBack } from '../../../messageassets/images/dark/nav_back.png';
export { default as NoNetwork } from '../../../messageassets/images/dark/no_network.png';
export { default as NoProduct } from '../../../messageassets/images/dark/no_product.png';
export { default as PromotionMessage } from '../../../messageassets/images/dark/promotion_message.png';
export { default as Settings } from '../../../messageassets/images/dark/settings.png';
export { default as ShareMessage } from '../../../messageassets/images/dark/share_message.png';
export { default as SystemMessage } from '../../../messageassets/images/dark/system_message.png';
