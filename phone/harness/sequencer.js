const { statSync } = require('node:fs')
const { default: Sequencer } = require('@jest/test-sequencer')

/** Deals the files out by their length, which tells how long each one takes. Jest goes by their names. */
module.exports = class ByLength extends Sequencer {
  shard(tests, { shardIndex, shardCount }) {
    const getRound = (at) => Math.floor(at / shardCount)
    // To and fro: whoever gets the longest of one round gets the shortest of the next.
    const getShard = (at) => (getRound(at) % 2 ? shardCount - 1 - (at % shardCount) : at % shardCount) + 1
    return tests
      .map((test) => ({ test, length: statSync(test.path).size }))
      .sort((a, b) => b.length - a.length || a.test.path.localeCompare(b.test.path))
      .flatMap(({ test }, at) => (getShard(at) === shardIndex ? test : []))
  }
}
