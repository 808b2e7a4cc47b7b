// Android hands over the link that once started the app again whenever it brings the app back, be it days later. The
// app's script cannot tell that from a new tap, so the phone's half drops it. Plain CommonJS, like its neighbours.
const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

const drop = `    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null`;

/** A link counts for the start that it makes. The build stops where this finds no place for itself. */
const withLinksUsedOnce = (config) =>
  withMainActivity(config, ({ modResults, ...others }) => {
    const { contents } = CodeGenerator.mergeContents({
      src: modResults.contents,
      newSrc: drop,
      tag: 'links-used-once',
      anchor: /override fun onCreate\(savedInstanceState: Bundle\?\) \{$/,
      offset: 1,
      comment: '    //',
    });
    return { ...others, modResults: { ...modResults, contents } };
  });

module.exports = { withLinksUsedOnce };
