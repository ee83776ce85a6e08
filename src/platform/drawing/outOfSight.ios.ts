/** iPhones take down what isn't displayed, and a web page would start anew. */
export { laidOut as outOfSight } from './laidOut';
