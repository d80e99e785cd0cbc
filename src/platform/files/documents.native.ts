import { shareAsync } from 'expo-sharing';
import { Linking } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import type { DocumentStore } from '@/platform/files/DocumentStore';
import { files } from '@/platform/files/files';
import { saveDocument } from '@/platform/files/saveDocument';
import { isAndroid } from '@/platform/os';
import { system } from '@/platform/system';

const iosDocuments: DocumentStore = {
  getPath: async (name) => `${files.documentsFolder}/${name}`,
  download: saveDocument,
  open: async (path) => shareAsync(await files.getUri(path)),
};

const androidDocuments: DocumentStore = {
  async getPath(name) {
    const { fs } = ReactNativeBlobUtil;
    const ownPath = `${fs.dirs.DownloadDir}/${name}`;
    // Before Android 11 only an app with permission to the storage may use the public downloads.
    if (Number(system.constants.Version) < 30) return ownPath;
    const publicPath = `${fs.dirs.LegacyDownloadDir}/${name}`;
    // Another app's file of that name, or one from before this app was installed anew, can be seen
    // but neither read nor replaced.
    const isForeign = (await fs.exists(publicPath)) && !(await files.getInfo(publicPath));
    return isForeign ? ownPath : publicPath;
  },

  async download({ url, path, mimeType, title, description }) {
    const addAndroidDownloads = {
      useDownloadManager: true,
      notification: true,
      mediaScannable: true,
      mime: mimeType,
      path,
      title,
      description,
    };
    try {
      // Fails unless the download manager calls the download successful and the file is there.
      await ReactNativeBlobUtil.config({ addAndroidDownloads }).fetch('GET', url);
    } catch (error) {
      if (await files.getInfo(path)) await files.remove(path);
      throw error;
    }
  },

  async open(path, mimeType) {
    try {
      await ReactNativeBlobUtil.android.actionViewIntent(path, mimeType);
    } catch (error) {
      const hasNoApp = (error as { code?: string }).code === 'ENOAPP';
      if (hasNoApp)
        await Linking.openURL(`market://search?c=apps&q=${encodeURIComponent(mimeType)}`);
      throw error;
    }
  },
};

export const documents = isAndroid() ? androidDocuments : iosDocuments;
